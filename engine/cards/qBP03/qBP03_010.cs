using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Draws beside another Turdessa Tulvanta.</summary>
public sealed class qBP03_010 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new PrincessOfCandyKingdom(card)];

    sealed class PrincessOfCandyKingdom(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) => CardNames.Is(Controller.Stage.Center, "Turdessa Tulvanta");

        public override void Resolve(GameState state) => Effects.Draw(Controller, 1);
    }
}
