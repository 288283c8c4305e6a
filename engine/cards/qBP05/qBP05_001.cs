using System.Globalization;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Finds a member with Gen 3 after a victory, and softens the fall of one.</summary>
public sealed class qBP05_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new KnightsOfZembrisa(card), new ThisIsSuperBadHuh(card)];

    sealed class KnightsOfZembrisa(CardInstance card) : ReactiveOshiSkill(card, "Knights of Zembrisa")
    {
        protected override bool Triggers(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.VeskamemDowned, Source: { Cards.Count: > 0 } winner }
            && evt.ActingPlayer == state.Opponent(Controller) && winner.TopCard.Owner == Controller;

        protected override void Use(GameState state, GameEvent trigger)
        {
            var found = CardChoice.PickOne(
                Controller.Deck.Cards, card => Effects.IsMember(card) && Effects.HasTag(card, "Gen 3"), "Elige un veskamem #Gen 3 de tu mazo");
            if (found is not null) CardChoice.Reveal([found]);
            Quiet.Move(found, Controller.Deck, Controller.Hand);
            Effects.Shuffle(Controller.Deck.Cards, state.Rng);
        }
    }

    sealed class ThisIsSuperBadHuh(CardInstance card) : CardAbility(card), INamedAbility, IDownedLifeModifier, IAutomaticAbility
    {
        public string SkillName => "This Is Super Bad, Huh?";

        public int ModifyLifeDamage(GameState state, VeskamemStack downed, int lifeDamage)
        {
            if (!Controller.Stage.All().Contains(downed) || !downed.IsDowned || state.TurnPlayer == Controller || !Effects.HasTag(downed, "Gen 3")) return lifeDamage;
            if (!OshiSkillUse.TryUse(Source, SkillName, outside: state)) return lifeDamage;
            state.IncrementUsage(Source, Key(state, downed));
            return Math.Max(0, lifeDamage - 1);
        }

        public bool IsTriggeredBy(GameEvent evt, GameState state)
        {
            if (evt is not { Type: GameEventType.VeskamemDowned, Veskamem: { Cards.Count: > 0 } downed } || evt.ActingPlayer != Controller) return false;
            var resolved = Key(state, downed) + ":resolved";
            if (!UsedThisGame(state, Key(state, downed)) || UsedThisGame(state, resolved)) return false;
            UseThisGame(state, resolved);
            return downed.TopDefinition.IsBuzz || downed.TopDefinition.BloomLevel == BloomLevel.Second;
        }

        public void Resolve(GameState state) => Effects.Draw(Controller, 2);

        static string Key(GameState state, VeskamemStack downed) =>
            string.Create(CultureInfo.InvariantCulture, $"yambrosa-sp:{state.TurnNumber}:{downed.TopCard.InstanceId}");
    }
}
