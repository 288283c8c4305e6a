using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Swaps the opposing center for an odd die, and sings twice while a friend rests.</summary>
public sealed class qEB01_010 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new EvenTheUsualPathFeelsSpecialToday(card, host), new YoureAlwaysThereWhenITurnAround(card)];

    sealed class EvenTheUsualPathFeelsSpecialToday(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            var opponent = state.Opponent(Controller).Stage;
            if (Controller.Stage.Center != Host || opponent.Center is not { } center || opponent.Back.Count == 0) return;
            if (Quiet.OfferDie(state, Source) is not { } die || die % 2 == 0) return;
            if (VeskamemChoice.PickFor(Controller, opponent.Back, null, "Elige un veskamem del Back rival") is not { } called) return;
            opponent.Back[opponent.Back.IndexOf(called)] = center;
            opponent.Center = called;
        }
    }

    sealed class YoureAlwaysThereWhenITurnAround(CardInstance card) : ArtsEffect(card, "You're Always There When I Turn Around")
    {
        const string Repeated = "qEB01-010:repeat";

        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var stage = Controller.Stage;
            if (UsedThisTurn(state, Repeated) || !stage.All().All(IsFastrova) || !stage.Back.Exists(CanRest)) return;
            if (!CardChoice.Confirm(Source, "¿Descansar una Celvanti Fastrova 2nd del Back para repetir el Arts?")) return;
            if (VeskamemChoice.PickOne(stage.Back, CanRest, "Elige que Celvanti Fastrova descansa") is not { } friend) return;
            friend.Resting = true;
            UseThisTurn(state, Repeated);
            self.RepeatArtsPending = true;
        }

        static bool CanRest(VeskamemStack member) => !member.Resting && member.TopDefinition.BloomLevel == BloomLevel.Second && IsFastrova(member);

        static bool IsFastrova(VeskamemStack member) => CardNames.Is(member, "Celvanti Fastrova");
    }
}
