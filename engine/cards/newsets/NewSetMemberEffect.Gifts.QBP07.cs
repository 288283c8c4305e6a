using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public abstract partial class NewSetMemberEffect
{
    sealed class CuteSexyGift(CardInstance source, VeskamemStack host, string name) : HostBonus(source, host), INamedAbility
    {
        public string SkillName => name;
        protected override int Hp => 10 * Math.Max(0, Effects.Stacked(Host));
    }

    sealed class MuscleDoesntBetrayGift(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name), IAutomaticAbility
    {
        VeskamemStack? downed;

        public bool IsTriggeredBy(GameEvent evt, GameState state)
        {
            if (evt is not { Type: GameEventType.VeskamemDowned, WasCenter: true, Veskamem: { } center } || evt.ActingPlayer != Controller) return false;
            if (!IsOpponentsTurn(state) || !HostIsCollab || !Effects.HasTag(center, "Gen 3")) return false;
            downed = center;
            return true;
        }

        public void Resolve(GameState state)
        {
            if (downed is not null) ReturnToHand(downed);
        }
    }

    sealed class ImportantFamilyGift(CardInstance source, VeskamemStack host, string name) : GiftOncePerTurn(source, host, name)
    {
        protected override bool Triggers(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.CardPlayed or GameEventType.CheerAttached or GameEventType.SupportAttached, Card: { } card }
            && CardNames.Is(card, "Lusvenna") && Host.Attached.Contains(card);

        protected override void Happen(GameState state) => Effects.Draw(Controller, 1);
    }

    sealed class EarthMotherGift(CardInstance source, VeskamemStack host, string name) : GiftOncePerTurn(source, host, name)
    {
        protected override bool Triggers(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.DamageDealt && evt.Veskamem == Host && IsOpponentsTurn(state)
            && Host.Attached.Exists(Effects.IsSupport);

        protected override void Happen(GameState state)
        {
            if (HostIsOnStage) Effects.Heal(state, Controller, Host, 50);
        }
    }

    sealed class SormendaGift(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.CardsPlacedOnDeckBottom, FromStage: true } && CardNames.Is(evt.Veskamem, "Maldorin Olbrisca")
            && !IsOpponentsTurn(state) && !UsedThisTurn(state, GiftKey);

        /// <summary>Declining leaves the gift for a later time in this turn.</summary>
        public void Resolve(GameState state)
        {
            if (!HostIsOnStage || UsedThisTurn(state, GiftKey)) return;
            if (Quiet.MayTake(Controller.Archive, Effects.IsCheer, "Elige un Cheer del Archive") is not { } cheer) return;
            UseThisTurn(state, GiftKey);
            Effects.AttachCheer(state, Controller, cheer, Host);
        }
    }

    sealed class ShowMustGoOnGift(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name), IDownedLifeModifier
    {
        public int ModifyLifeDamage(GameState state, VeskamemStack downed, int lifeDamage)
        {
            var applies = IsOpponentsTurn(state) && (HostIsCenter || HostIsCollab) && downed.TopDefinition.IsBuzz
                && downed.Attached.Exists(Effects.IsFan) && CardNames.Is(Controller.Oshi, "Jervisca Golsmund");
            return applies ? Math.Max(0, lifeDamage - 1) : lifeDamage;
        }
    }

    sealed class TensionRisingGift(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.OshiSkillUsed && evt.ActingPlayer == Controller && Controller.SpOshiSkillUsedThisGame && (HostIsCenter || HostIsCollab);

        public void Resolve(GameState state) => Quiet.Charge(Controller);
    }

    /// <summary>What it saves is counted on the top card of the member it chose, and ends when she blooms.</summary>
    sealed class EinsatzGift(CardInstance source, VeskamemStack host, string name) : HostBonus(source, host), IAutomaticAbility, INamedAbility
    {
        const string Saved = "einsatz_cost_reduction";

        public string SkillName => name;

        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.VeskamemDowned && evt.ActingPlayer == Controller && evt.Source?.TopCard.Owner == Controller
            && Controller.Stage.Front().Contains(Host);

        public void Resolve(GameState state)
        {
            if (Effects.ChooseOwn(Controller, null, "Elige tu veskamem") is not { } member) return;
            state.IncrementUsage(member.TopCard, PerTurnKey(Saved, state));
            state.IncrementUsage(member.TopCard, PerTurnKey(Saved, state));
        }

        protected override bool Reaches(VeskamemStack member) => true;

        protected override void Add(ContinuousEffectContext context)
        {
            var saved = State.GetUsageCount(context.Target.TopCard, PerTurnKey(Saved, State));
            if (saved > 0) context.AddNumeric(EffectiveStats.CostReductionKey, saved);
        }
    }

    sealed class TimeRulerGift(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.PhaseStarted, Phase: Phase.Performance } && evt.ActingPlayer == Controller && HostIsCenter;

        public void Resolve(GameState state)
        {
            if (!Stacked().Any(IsUsable)) return;
            if (!CardChoice.Confirm(Source, "Puedes hacer Bloom a otra Byskelan Nurdessa usando un veskamem debajo de esta carta. ¿Usarlo?")) return;
            CardInstance? past;
            using (ChoiceMetadata.Scope("field", "field"))
                past = CardChoice.PickOptional([.. Stacked()], IsUsable, "Elige un veskamem debajo de la Byskelan Nurdessa fuente");
            if (past is null) return;
            var other = VeskamemChoice.PickFor(
                Controller, Controller.Stage.All(), member => Fits(member, past),
                "Elige otra Byskelan Nurdessa para hacer Bloom con la carta seleccionada", forceChoice: true);

            // An answer may take its time: everything must still be as it was offered.
            if (other is null || state.IsOver || !HostIsCenter || Host.TopCard != Source || !Stacked().Contains(past)) return;
            if (!Controller.Stage.All().Contains(other) || !Fits(other, past)) return;
            Host.Cards.Remove(past);
            Effects.BloomAndTrigger(state, Controller, other, past);
        }

        IEnumerable<CardInstance> Stacked() => Host.Cards.SkipLast(1).Where(Effects.IsMember);

        bool IsUsable(CardInstance past) => Controller.Stage.All().Any(member => Fits(member, past));

        bool Fits(VeskamemStack member, CardInstance past) =>
            member != Host && CardNames.Is(member, "Byskelan Nurdessa") && BloomRules.CanBloomWith(Controller, member, past.Definition, again: false);
    }

    sealed class OrangeIdolGift(CardInstance source, VeskamemStack host, string name) : ActivatedAbility(source, host), INamedAbility
    {
        public string SkillName => name;

        public override bool CanPay(GameState state) =>
            !UsedThisTurn(state, $"gift:{name}") && CardNames.Is(Controller.Oshi, "Sendoril Gildrova") && Controller.Archive.Cards.Exists(IsHelvanka);

        public override void Resolve(GameState state)
        {
            UseThisTurn(state, $"gift:{name}");
            Quiet.Attach(CardChoice.PickOne(Controller.Archive.Cards, IsHelvanka, "Elige Helvanka"), Controller.Archive, Host);
        }

        static bool IsHelvanka(CardInstance card) => CardNames.Is(card, "Helvanka");
    }

    sealed class LetsGameGift(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) => HostWasDowned(evt, state);

        public void Resolve(GameState state)
        {
            var game = Quiet.MayTake(
                Controller.Archive, card => card.Definition is { CardType: CardType.Support, IsLimited: true }, "Devuelve un LIMITED al fondo del mazo");
            if (game is null) return;
            game.FaceUp = false;
            Controller.Deck.PlaceOnBottom(game);
            ReturnToHand(Host);
        }
    }

    sealed class SecretWeaponGift(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) => HostCollabed(evt, state);

        public void Resolve(GameState state)
        {
            var looked = Enumerable.Reverse(Controller.Deck.Cards).Take(3).ToList();
            CardChoice.Announce(looked, looked);
            var chosen = CardChoice.PickOne(looked, card => CardNames.Is(card, "Ulmestra Cerovin"), "Elige una Cerovin para tu mano");
            foreach (var card in looked.OrderByDescending(card => card == chosen))
                EffectOperations.Move(card, Controller.Deck, card == chosen ? Controller.Hand : Controller.Archive, faceUp: true);
        }
    }

    sealed class TigerAuthorityGift(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name), IReplacementAbility
    {
        public bool AppliesTo(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.DamageDealt, IsSpecialDamage: true, Veskamem: { } target } && evt.ActingPlayer != Controller
            && Controller.Stage.Back.Contains(target) && Effects.HasTag(target, "KELVIRAN");

        public GameEvent Replace(GameEvent evt, GameState state) => evt.WithAmount(0);
    }
}
