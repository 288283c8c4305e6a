using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Arts+10; Dormatha Labrunek drags somebody into the fight with her last life.</summary>
public sealed class qBP06_098 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new DemonBladeAsuraBonus(card, host), new DemonBladeAsuraCollabTrigger(card, host)];

    sealed class DemonBladeAsuraBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class DemonBladeAsuraCollabTrigger(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.VeskamemCollabed)
    {
        protected override bool Applies(GameEvent evt, GameState state) =>
            CardNames.Is(Host, "Dormatha Labrunek") && Controller.Life.Count == 1 && state.Opponent(Controller).Stage.Collab is null;

        public override void Resolve(GameState state)
        {
            var stage = state.Opponent(Controller).Stage;
            // Another effect may have filled the position since.
            if (stage.Collab is null && VeskamemChoice.PickOne(stage.Back, null, Prompts.OpposingMember) is { } member && stage.Back.Remove(member))
                stage.Collab = member;
        }
    }
}
