using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD12;

/// <summary>Sends a back Debut home for two cards.</summary>
public sealed class qSD12_013 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new HappyPuppyDekkorin(card, host)];

    sealed class HappyPuppyDekkorin(CardInstance card, VeskamemStack host) : CollabEffect(card, host)
    {
        protected override bool Applies(GameState state) => Advent.FillsStage(Controller);

        public override void Resolve(GameState state)
        {
            if (!Advent.HasBackDebut(Controller) || !May("return 1 of your back Debut veskamem to the bottom of the deck: draw 2 cards")) return;
            Advent.ReturnBackDebut(Controller);
            Effects.Draw(Controller, 2);
        }
    }
}
