using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public abstract partial class NewSetMemberEffect
{
    sealed class WostemiBonAppetitGift(CardInstance source, VeskamemStack host, string name) : HostBonus(source, host), INamedAbility
    {
        public string SkillName => name;

        // With the companion's first printing, which brings 10 HP itself, the meal is smaller.
        protected override int Hp => Host.Attached.Exists(card => card.Definition.CardNumber == "qBP06-100") ? 20 : 30;

        protected override bool Applies(GameState state) => Host.Attached.Exists(card => CardNames.Is(card, "Wenkuvel"));
    }

    sealed class EscapementGift(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) => evt.Type == GameEventType.BatonPassPerformed && evt.Veskamem == Host;

        public void Resolve(GameState state) => Host.Resting = true;
    }

    sealed class SecretLoveDrumvaseGift(CardInstance source, VeskamemStack host, string name) : GiftOncePerTurn(source, host, name)
    {
        protected override string Key => "drumvase_love";

        protected override bool Triggers(GameEvent evt, GameState state) =>
            IsArtsDamage(evt) && HostIsCollab && IsOpponentsTurn(state)
            && evt.Veskamem is { } center && center == Controller.Stage.Center && Effects.HasTag(center, "tarviK");

        protected override void Happen(GameState state) => Quiet.Charge(Controller);
    }

    sealed class SpyC1000Gift(CardInstance source, VeskamemStack host, string name) : GiftOncePerTurn(source, host, name)
    {
        protected override string Key => "spy_c1000";

        protected override bool Triggers(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.CheerArchived && evt.ActingPlayer == Controller && !IsOpponentsTurn(state) && (HostIsCenter || HostIsCollab)
            && evt.MovedCards?.Any(card => card.Owner == Controller) != false;

        protected override void Happen(GameState state) => Effects.Draw(Controller, 1);
    }

    sealed class AerobicsMorlevanGift(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) => HostWasDowned(evt, state);

        public void Resolve(GameState state)
        {
            if (May("return this Member to your Hand instead")) ReturnToHand(Host);
        }
    }

    sealed class MajesticDevotionGift(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt is { Type: GameEventType.VeskamemDowned, Veskamem: { } fallen } && HostIsCollab && IsOpponentsTurn(state)
            && fallen != Host && IsYours(fallen) && Effects.HasTag(fallen, "Justice");

        public void Resolve(GameState state)
        {
            if (Quiet.Take(Controller.Deck, card => card.Definition.BloomLevel == BloomLevel.Second, "Elige un 2nd Member para la mano") is { } successor)
            {
                successor.FaceUp = true;
                Controller.Hand.PlaceOnTop(successor);
            }
            Effects.Shuffle(Controller.Deck.Cards, state.Rng);
        }
    }

    sealed class RelyOnYouFiorvaneGift(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) => HostWasDowned(evt, state);

        public void Resolve(GameState state) => Effects.SendTopCheerTo(
            state, Controller, () => VeskamemChoice.PickFor(Controller, Controller.Stage.Back, null, "Elige un miembro del Back para el Cheer"));
    }

    sealed class LoveEgoSearchGift(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.VeskamemCollabed && evt.ActingPlayer == Controller && HostIsCenter && CardNames.Is(evt.Veskamem, "Tarnovel Fiorvane");

        public void Resolve(GameState state) => Effects.HoldCenter(state, state.Opponent(Controller), 1);
    }

    sealed class DawnDivaCalderisGift(CardInstance source, VeskamemStack host, string name) : HostBonus(source, host), INamedAbility
    {
        public string SkillName => name;
        protected override int Hp => 50;

        protected override bool Applies(GameState state) =>
            Controller.Stage.All().Any(member => member.TopDefinition.BloomLevel == BloomLevel.Second && Effects.HasTag(member, "DuVARSK"));
    }

    sealed class MellowFloweryCerovinGift(CardInstance source, VeskamemStack host, string name) : GiftOncePerTurn(source, host, name)
    {
        protected override string Key => "mellow_flowery";

        protected override bool Triggers(GameEvent evt, GameState state) => HostCollabed(evt, state);

        protected override void Happen(GameState state)
        {
            var opposing = state.Opponent(Controller).Stage;
            SpecialDamage.Deal(state, opposing.Center, 20, Source);
            SpecialDamage.Deal(state, opposing.Collab, 20, Source);
        }
    }

    /// <summary>The one gift that works from the archive.</summary>
    sealed class RebornLightArchiveGift(CardInstance source) : ActivatedAbility(source), IArchiveAbility, INamedAbility
    {
        const int MembersNeeded = 10;

        public string SkillName => AbilityNames.Printed(Source, "gift");

        public override bool CanPay(GameState state) =>
            state.CurrentPhase == Phase.Main && state.TurnPlayer == Controller
            && Controller.Archive.Cards.Count(Effects.IsMember) >= MembersNeeded && Controller.Stage.All().Any(CanBloom);

        public override void Resolve(GameState state)
        {
            if (VeskamemChoice.PickFor(Controller, Controller.Stage.All(), CanBloom, "Elige objetivo para Bloom") is not { } member) return;
            if (!Controller.Archive.Remove(Source)) return;
            Controller.BloomedFromArchiveThisTurn = true;
            Effects.BloomAndTrigger(state, Controller, member, Source);
        }

        bool CanBloom(VeskamemStack member) => BloomRules.CanBloomWith(Controller, member, Source.Definition, again: false);
    }
}
