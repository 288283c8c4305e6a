using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Remembers that its player used an oshi skill.</summary>
sealed class OshiSkillTracker(CardInstance card) : TurnTracker(card, Used)
{
    public const string Used = "oshi-skill-used";

    protected override bool Counts(GameEvent evt) => evt.Type == GameEventType.OshiSkillUsed;
}
