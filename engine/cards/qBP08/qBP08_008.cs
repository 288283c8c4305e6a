using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP08;

/// <summary>Opens the second player's first turn with a promise.</summary>
public sealed class qBP08_008 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new PromiseOfSpring(card)];

    sealed class PromiseOfSpring(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) => state.IsFirstTurnOfSecondPlayer(Controller);

        public override void Resolve(GameState state)
        {
            if (VeskamemChoice.PickOne(Controller.Stage.All(), member => Effects.HasTag(member, "Promise"), "Elige un miembro #Promise") is { } friend)
                state.AddArtsBonusUntilEndOfTurn(friend, 30);
            if (Count.Attached(Controller, Effects.IsPurpleCheer) > 0) Effects.Draw(Controller, 1);
        }
    }
}
