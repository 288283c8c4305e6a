using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Arts+10; a grown Ailbreth Calderis draws for her victories.</summary>
public sealed class qBP03_097 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new RecorderBonus(card, host), new AilbrethCalderisAdditionalAbility(card, host)];

    sealed class RecorderBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class AilbrethCalderisAdditionalAbility(CardInstance card, VeskamemStack host) : OnDowningOpponent(card, host)
    {
        protected override bool Applies(GameEvent evt, GameState state) =>
            Host.TopDefinition.BloomLevel != BloomLevel.Debut && CardNames.Is(Host, "Ailbreth Calderis");

        public override void Resolve(GameState state) => Effects.Draw(Controller, 1);
    }
}
