using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public abstract partial class NewSetMemberEffect
{
    /// <summary>Gifts that are missing here are kept by the rules themselves: costs, targets, reductions of damage.</summary>
    static IAbility? CreateGift(CardInstance self, VeskamemStack host, string name) => self.Definition.CardNumber switch
    {
        "qBP07-014" => new CuteSexyGift(self, host, name),
        "qBP07-022" => new MuscleDoesntBetrayGift(self, host, name),
        "qBP07-024" => new ImportantFamilyGift(self, host, name),
        "qBP07-029" => new EarthMotherGift(self, host, name),
        "qBP07-039" => new SormendaGift(self, host, name),
        "qBP07-044" => new ShowMustGoOnGift(self, host, name),
        "qBP07-045" => new TensionRisingGift(self, host, name),
        "qBP07-049" => new EinsatzGift(self, host, name),
        "qBP07-056" => new TimeRulerGift(self, host, name),
        "qBP07-080" => new OrangeIdolGift(self, host, name),
        "qBP07-084" => new LetsGameGift(self, host, name),
        "qBP07-085" => new SecretWeaponGift(self, host, name),
        "qBP07-088" => new TigerAuthorityGift(self, host, name),
        "qBP08-019" => new WostemiBonAppetitGift(self, host, name),
        "qBP08-022" => new EscapementGift(self, host, name),
        "qBP08-029" => new SecretLoveDrumvaseGift(self, host, name),
        "qBP08-031" => new SpyC1000Gift(self, host, name),
        "qBP08-041" => new AerobicsMorlevanGift(self, host, name),
        "qBP08-046" => new MajesticDevotionGift(self, host, name),
        "qBP08-050" => new RelyOnYouFiorvaneGift(self, host, name),
        "qBP08-051" => new LoveEgoSearchGift(self, host, name),
        "qBP08-079" => new DawnDivaCalderisGift(self, host, name),
        "qBP08-088" => new MellowFloweryCerovinGift(self, host, name),
        "qBP09-008" => new CasualVarvonelGift(self, host, name),
        "qBP09-014" => new ConfiscateVarvonelGift(self, host, name),
        "qBP09-021" => new StoicDancerGift(self, host, name),
        "qBP09-023" => new GothicLinthorvaGift(self, host, name),
        "qBP09-025" => new CasualYambrosaGift(self, host, name),
        "qBP09-037" => new FantasticDriverGift(self, host, name),
        "qBP09-042" => new ForestSageGift(self, host, name),
        "qBP09-059" => new MoonSingerGift(self, host, name),
        "qBP09-062" => new NightLightGift(self, host, name),
        "qBP07-048" or "qBP07-075" or "qBP09-020" or "qBP09-031" => new ToldElsewhereGift(self, host, name),
        _ => null,
    };

    /// <summary>An ability that a member has as long as she stands on the stage.</summary>
    abstract class Gift(CardInstance source, VeskamemStack host, string name) : CardAbility(source, host), INamedAbility
    {
        public string SkillName => name;

        protected bool HostIsCenter => Host == Controller.Stage.Center;
        protected bool HostIsCollab => Host == Controller.Stage.Collab;
        protected string GiftKey => $"gift:{name}";

        protected bool IsOpponentsTurn(GameState state) => state.TurnPlayer != Controller;

        protected bool IsYours(VeskamemStack? member) => member?.TopCard.Owner == Controller;

        protected bool HostDowned(GameEvent evt) => evt is { Type: GameEventType.VeskamemDowned, Veskamem: { } downed } && evt.Source == Host && !IsYours(downed);

        protected bool HostWasDowned(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.VeskamemDowned && evt.Veskamem == Host && IsOpponentsTurn(state);

        protected bool HostCollabed(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.VeskamemCollabed && evt.Veskamem == Host && !IsOpponentsTurn(state);

        protected static bool IsArtsDamage(GameEvent evt) => evt is { Type: GameEventType.DamageDealt, IsSpecialDamage: false };

        /// <summary>A downed member and the members under her come back to the hand, as far as they still lie in the archive.</summary>
        protected void ReturnToHand(VeskamemStack downed)
        {
            foreach (var card in downed.Cards)
            {
                if (!Controller.Archive.Remove(card)) continue;
                card.FaceUp = true;
                Controller.Hand.PlaceOnTop(card);
            }
        }
    }

    /// <summary>Happens once per turn, however often its event does.</summary>
    abstract class GiftOncePerTurn(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name), IAutomaticAbility
    {
        protected virtual string Key => GiftKey;

        public bool IsTriggeredBy(GameEvent evt, GameState state) => !UsedThisTurn(state, Key) && Triggers(evt, state);

        public void Resolve(GameState state)
        {
            if (UseOnceThisTurn(state, Key)) Happen(state);
        }

        protected abstract bool Triggers(GameEvent evt, GameState state);

        protected abstract void Happen(GameState state);
    }

    /// <summary>A gift whose effect is part of the member's art or of the rules; here it only has its name.</summary>
    sealed class ToldElsewhereGift(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name);
}
