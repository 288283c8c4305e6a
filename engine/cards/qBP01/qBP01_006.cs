using System.Globalization;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Calls members back from the archive, at last from the very moment of their downfall.</summary>
public sealed class qBP01_006 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new PhoenixTail(card), new RiseFromTheAshes(card)];

    sealed class PhoenixTail(CardInstance card) : OshiSkillEffect(card, "Phoenix Tail", perGame: false)
    {
        protected override void Apply(GameState state) =>
            Quiet.Move(CardChoice.PickOne(Controller.Archive.Cards, Effects.IsMember, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);
    }

    sealed class RiseFromTheAshes(CardInstance card) : CardAbility(card), INamedAbility, IDownedLifeModifier, IAutomaticAbility
    {
        VeskamemStack? risen;

        public string SkillName => "Rise from the ashes";

        public int ModifyLifeDamage(GameState state, VeskamemStack downed, int lifeDamage)
        {
            if (state.TurnPlayer == Controller || downed.TopDefinition.Color != CardColor.Red || !Controller.Stage.All().Contains(downed)) return lifeDamage;
            if (!OshiSkillUse.TryUse(Source, SkillName, outside: state)) return lifeDamage;
            UseThisGame(state, KeyFor(downed));
            return lifeDamage - 1;
        }

        public bool IsTriggeredBy(GameEvent evt, GameState state)
        {
            if (evt is not { Type: GameEventType.VeskamemDowned, Veskamem: { } downed } || evt.ActingPlayer != Controller) return false;
            if (!UsedThisGame(state, KeyFor(downed))) return false;
            risen = downed;
            return true;
        }

        public void Resolve(GameState state)
        {
            if (risen is null) return;
            // She rises once: the next time she is downed she stays down.
            state.AbilityUsageCounts[(Source.InstanceId, KeyFor(risen))] = 0;
            foreach (var card in risen.Cards.ToList()) Quiet.Move(card, Controller.Archive, Controller.Hand);
        }

        static string KeyFor(VeskamemStack member) => string.Create(CultureInfo.InvariantCulture, $"rise-from-the-ashes:{member.TopCard.InstanceId}");
    }
}
