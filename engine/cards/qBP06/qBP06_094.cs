using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Strengthens a member, a Buzz or 2nd one most.</summary>
public sealed class qBP06_094 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new Workout(card);

    sealed class Workout(CardInstance card) : SupportAbility(card)
    {
        public override string Condition => "you have a collab veskamem, and/or your opponent has no collab veskamem";

        public override bool CanPay(GameState state) => Controller.Stage.Collab is not null || state.Opponent(Controller).Stage.Collab is null;

        public override void Resolve(GameState state)
        {
            if (VeskamemChoice.PickOne(Controller.Stage.All(), null, Prompts.OwnMember) is not { } member) return;
            var isStrong = member.TopDefinition is { IsBuzz: true } or { BloomLevel: BloomLevel.Second };
            state.AddArtsBonusUntilEndOfTurn(member, isStrong ? 50 : 20);
        }
    }
}
