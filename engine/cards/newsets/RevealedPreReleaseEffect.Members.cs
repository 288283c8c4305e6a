using System.Globalization;
using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public abstract partial class RevealedPreReleaseEffect
{
    /// <summary>A gift that is missing here is kept by the rules themselves.</summary>
    static IAbility? CreateGift(CardInstance self, VeskamemStack host, string name) => self.Definition.CardNumber switch
    {
        "qBP10-080" => new BrelusaGift(self, name),
        "qSD20-007" => new CollabGift(self, host, name),
        "qSD21-002" => new GuardGift(self, host, name, 10),
        "qSD21-004" => new GuardGift(self, host, name, 20),
        "qSD20-008" or "qSD21-006" or "qSD21-007" => new FarewellGift(self, host, name),
        _ => null,
    };

    sealed class Entrance(CardInstance source, VeskamemStack host, CardSkillText skill) : PrintedEntrance(source, host, skill)
    {
        public override void Resolve(GameState state) => new PreReleaseEntrances(Source, Host, SkillName, state).Resolve();
    }

    sealed class Art(CardInstance source, VeskamemStack host, CardArtText art) : ArtsEffect(source, art.Name ?? "")
    {
        public override int KnownBonus(GameState state, VeskamemStack? target) => new PreReleaseArts(Source, host, art, state).KnownBonus();

        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) =>
            damageSoFar + new PreReleaseArts(Source, host, art, state).PaidBonus();

        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned) =>
            new PreReleaseArts(Source, self, art, state).ResolveSideEffects();
    }

    /// <summary>The center strengthens her collab partner.</summary>
    sealed class CollabGift(CardInstance source, VeskamemStack host, string name) : HostBonus(source, host), INamedAbility
    {
        public string SkillName => name;
        protected override int Damage => 20;

        protected override bool Reaches(VeskamemStack member) => Host == Controller.Stage.Center && member == Controller.Stage.Collab;
    }

    /// <summary>Arts hurt the member less.</summary>
    sealed class GuardGift(CardInstance source, VeskamemStack host, string name, int reduction) : HostDamage(source, host), INamedAbility
    {
        public string SkillName => name;
        protected override int Reduction => reduction;

        protected override bool Applies(GameEvent evt, GameState state) => !evt.IsSpecialDamage;
    }

    /// <summary>Happens when the member is downed.</summary>
    sealed class FarewellGift(CardInstance source, VeskamemStack host, string name) : CardAbility(source, host), IAutomaticAbility, INamedAbility
    {
        IReadOnlyList<CardInstance> cheers = [];

        public string SkillName => name;

        public bool IsTriggeredBy(GameEvent evt, GameState state)
        {
            if (evt.Type != GameEventType.VeskamemDowned || evt.Veskamem != Host || evt.ActingPlayer != Controller) return false;
            if (Source.Definition.CardNumber == "qSD20-008" && state.TurnPlayer == Controller) return false;
            cheers = evt.ArchivedCheers ?? [];
            return true;
        }

        public void Resolve(GameState state)
        {
            if (Source.Definition.CardNumber == "qSD21-006") PassOnCheers(state);
            else Effects.Draw(Controller, Source.Definition.CardNumber == "qSD21-007" ? 2 : 1);
        }

        void PassOnCheers(GameState state)
        {
            if (!Controller.Stage.All().Any(IsOther)) return;
            var archived = cheers.Where(Controller.Archive.Cards.Contains).ToList();
            foreach (var cheer in CardChoice.PickMany(archived, 0, 2, null, "Puedes reasignar hasta dos Cheer a tus otros veskamem"))
                if (Effects.ChooseOwn(Controller, IsOther, "Elige tu veskamem") is { } heir && Controller.Archive.Remove(cheer))
                    Effects.AttachCheer(state, Controller, cheer, heir);
        }

        bool IsOther(VeskamemStack member) => member != Host;
    }

    /// <summary>A member sheds one of her stacked cards and stands up again.</summary>
    sealed class BrelusaGift(CardInstance source, string name) : ActivatedAbility(source), INamedAbility
    {
        public string SkillName => name;

        public override bool CanPay(GameState state) => state.GetUsageCount(Source, Key(state)) == 0 && Stacked().Any();

        /// <summary>Declining leaves the gift for a later time in this turn.</summary>
        public override void Resolve(GameState state)
        {
            var stacked = Stacked().ToDictionary();
            if (CardChoice.PickOptional([.. stacked.Keys], null, "Puedes archivar un veskamem apilado bajo tu Brelusa Idravela") is not { } shed) return;
            if (!stacked[shed].Cards.Remove(shed)) return;
            Controller.Archive.PlaceOnTop(shed);
            state.IncrementUsage(Source, Key(state));
            if (Effects.ChooseOwn(Controller, Rests, "Elige tu veskamem") is { } racer) racer.Resting = false;
        }

        IEnumerable<(CardInstance Card, VeskamemStack Member)> Stacked() =>
            Controller.Stage.All().Where(IsBrelusa).SelectMany(member => member.Cards.SkipLast(1).Where(Effects.IsMember).Select(card => (card, member)));

        static bool Rests(VeskamemStack member) => member.Resting && IsBrelusa(member);

        static bool IsBrelusa(VeskamemStack member) => CardNames.Is(member, "Brelusa Idravela");

        static string Key(GameState state) => string.Create(CultureInfo.InvariantCulture, $"gift:{state.TurnNumber}");
    }
}
