using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public abstract partial class NewSetMemberEffect
{
    sealed class CasualVarvonelGift(CardInstance source, VeskamemStack host, string name) : GiftOncePerTurn(source, host, name)
    {
        protected override string Key => "casual_varvonel";

        protected override bool Triggers(GameEvent evt, GameState state) =>
            IsArtsDamage(evt) && evt.Veskamem == Host && evt.Amount >= 40 && IsOpponentsTurn(state);

        protected override void Happen(GameState state) => SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 30, Source);
    }

    sealed class ConfiscateVarvonelGift(CardInstance source, VeskamemStack host, string name) : GiftOncePerTurn(source, host, name)
    {
        protected override string Key => "confiscate_varvonel";

        protected override bool Triggers(GameEvent evt, GameState state) =>
            IsArtsDamage(evt) && evt.Veskamem == Host && evt.Amount >= 200 && IsOpponentsTurn(state);

        protected override void Happen(GameState state)
        {
            var opponent = state.Opponent(Controller);
            if (opponent.Stage.Center is not { } center) return;
            foreach (var cheer in center.Attached.FindAll(Effects.IsCheer))
            {
                center.Attached.Remove(cheer);
                cheer.FaceUp = false;
                opponent.CheerDeck.PlaceOnBottom(cheer);
            }
        }
    }

    sealed class StoicDancerGift(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) => HostDowned(evt);

        public void Resolve(GameState state) => Quiet.Charge(Controller);
    }

    sealed class GothicLinthorvaGift(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) => HostDowned(evt) && CardNames.Is(Controller.Oshi, "Poldani Linthorva");

        public void Resolve(GameState state)
        {
            var opponent = state.Opponent(Controller);
            if (Quiet.Die(state) + Quiet.Die(state) == Controller.Life.Count + opponent.Life.Count) Effects.ReduceLifeByAbility(state, Source, opponent);
        }
    }

    sealed class CasualYambrosaGift(CardInstance source, VeskamemStack host, string name) : HostBonus(source, host), INamedAbility
    {
        public string SkillName => name;
        protected override int Hp => 20;

        protected override bool Applies(GameState state) => Controller.Oshi?.Definition.Skills.Any(skill => skill.Kind == "oshi_stage_skill") == true;
    }

    sealed class FantasticDriverGift(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) => HostDowned(evt);

        public void Resolve(GameState state)
        {
            var back = Controller.Stage.Back;
            var passenger = VeskamemChoice.PickFor(
                Controller, back, member => Effects.HasTag(member, "KELVIRAN"), "Elige un miembro de KELVIRAN para devolver a la mano");
            if (passenger is null || !May("return that Member and all Members stacked on it to your hand") || !back.Remove(passenger)) return;
            foreach (var card in passenger.Cards) Controller.Hand.PlaceOnTop(card);
            foreach (var card in passenger.Attached.ToList())
            {
                passenger.Attached.Remove(card);
                if (Effects.IsCheer(card)) Controller.CheerDeck.PlaceOnBottom(card);
                else Controller.Archive.PlaceOnTop(card);
            }
        }
    }

    sealed class ForestSageGift(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) => HostDowned(evt);

        public void Resolve(GameState state) => Quiet.Move(
            CardChoice.PickOne(Controller.Archive.Cards, Effects.IsMember, "Elige un miembro del archivo para devolver a la mano"),
            Controller.Archive, Controller.Hand);
    }

    /// <summary>Once per turn for the player, however many of them stand on the stage.</summary>
    sealed class MoonSingerGift(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.VeskamemDowned && evt.ActingPlayer == Controller && IsOpponentsTurn(state)
            && CardNames.Is(evt.Veskamem, "Rulquinel Fiskaren") && IsFree(state);

        public void Resolve(GameState state)
        {
            if (!IsFree(state) || Controller.CheerDeck.Count == 0) return;
            var friend = VeskamemChoice.PickFor(
                Controller, Controller.Stage.Back, member => member != Host && Effects.IsIdGen1(member), "Elige un miembro de ID 1st");
            if (friend is null) return;
            state.IncrementPlayerUsage(Controller, Key(state));
            Effects.SendTopCheerTo(state, Controller, friend);
        }

        bool IsFree(GameState state) => state.GetPlayerUsageCount(Controller, Key(state)) == 0;

        static string Key(GameState state) => PerTurnKey("moon_singer", state);
    }

    sealed class NightLightGift(CardInstance source, VeskamemStack host, string name) : Gift(source, host, name), IAutomaticAbility
    {
        const int FriendsNeeded = 5;

        public bool IsTriggeredBy(GameEvent evt, GameState state) => HostDowned(evt);

        public void Resolve(GameState state)
        {
            if (Count.Members(Controller, Effects.IsIdGen1) < FriendsNeeded) return;
            SpecialDamage.Deal(state, VeskamemChoice.PickFor(Controller, state.Opponent(Controller).Stage.All(), null, "Elige un miembro rival"), 50, Source);
        }
    }
}
