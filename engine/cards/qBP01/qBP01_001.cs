using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Squeezes the opposing center down to 50 HP, and strengthens a member.</summary>
public sealed class qBP01_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new SquishSquish(card), new IllSquishYou(card)];

    sealed class SquishSquish(CardInstance card) : OshiSkillEffect(card, "Squish Squish", perGame: false)
    {
        protected override bool CanHelp(GameState state) => state.Opponent(Controller).Stage.Center is { } center && center.DamageTaken != Squished(center);

        protected override void Apply(GameState state)
        {
            if (state.Opponent(Controller).Stage.Center is { } center && !Effects.OpponentHpChangesPrevented(state, center))
                center.DamageTaken = Squished(center);
        }

        static int Squished(VeskamemStack center) => Math.Max(0, (center.TopDefinition.Hp ?? 0) - 50);
    }

    sealed class IllSquishYou(CardInstance card) : OshiSkillEffect(card, "I'll squish you!", perGame: true)
    {
        protected override void Apply(GameState state)
        {
            if (VeskamemChoice.PickOne(Controller.Stage.All(), null, Prompts.OwnMember) is { } member)
                state.AddArtsBonusUntilEndOfTurn(member, member.TopDefinition.Color == CardColor.White ? 100 : 50);
        }
    }
}
