using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Sends a member with ID Gen 1 a cheer in the first turn of the second player.</summary>
public sealed class qBP05_020 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ForMeAndYou(card)];

    sealed class ForMeAndYou(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) => state.IsFirstTurnOfSecondPlayer(Controller);

        public override void Resolve(GameState state) =>
            Quiet.SendTopCheer(Controller, () => Effects.ChooseOwn(Controller, member => Quiet.HasTag(member, "ID Gen 1"), "Elige a quien mandarlo"));
    }
}
