using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Trades a blue cheer for 2 cards under her own oshi.</summary>
public sealed class qBP01_077 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new SparklingWardrobe(card, host)];

    sealed class SparklingWardrobe(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        protected override bool Applies(GameState state) => CardNames.Is(Controller.Oshi, "Kormalin Molsmund");

        public override void Resolve(GameState state)
        {
            if (PaysCheer(Host, Effects.IsBlueCheer, "archive 1 blue cheer from this veskamem")) Effects.Draw(Controller, 2);
        }
    }
}
