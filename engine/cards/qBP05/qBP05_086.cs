using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>HP+20; with Pambresa Sivolant in the center it draws for the first opposing member downed in a turn.</summary>
public sealed class qBP05_086 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new RarvessaHpBonus(card, host);
        if (CardNames.Is(host, "Pambresa Sivolant")) yield return new RarvessaDrawOnOpponentBackDowned(card, host);
    }

    sealed class RarvessaHpBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Hp => 20;
    }

    sealed class RarvessaDrawOnOpponentBackDowned(CardInstance card, VeskamemStack host) : OnOpponentDowned(card, host)
    {
        const string Used = "mascot:Rarvessa:draw-on-opponent-back-downed";

        protected override bool Applies(GameState state) => Host == Controller.Stage.Center && !UsedThisTurn(state, Used);

        public override void Resolve(GameState state)
        {
            if (UseOnceThisTurn(state, Used)) Effects.Draw(Controller, 1);
        }
    }
}
