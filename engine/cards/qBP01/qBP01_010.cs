using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Strengthens the center, above all one with Gen 4.</summary>
public sealed class qBP01_010 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new AngelOnAdventure(card)];

    sealed class AngelOnAdventure(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            if (Controller.Stage.Center is { } center) state.AddArtsBonusUntilEndOfTurn(center, Quiet.HasTag(center, "Gen 4") ? 30 : 10);
        }
    }
}
