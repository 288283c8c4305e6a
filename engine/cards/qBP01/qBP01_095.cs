using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Blooms a new Debut at once, and turns an opposing member back into hers.</summary>
public sealed class qBP01_095 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new FastForward(card), new Rewind(card)];

    sealed class FastForward(CardInstance card) : ArtsEffect(card, "Fast Forward")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var (hand, back) = (Controller.Hand, Controller.Stage.Back);
            var debut = VeskamemChoice.PickFor(
                Controller, back, member => hand.Cards.Exists(card => CanBloom(member, card)),
                "Elige el Debut del Back al que hacer Bloom con Fast Forward", forceChoice: true);
            if (debut is null) return;

            CardInstance? first;
            using (ChoiceMetadata.Scope("hand", "field"))
                first = CardChoice.PickOptional(hand.Cards, card => CanBloom(debut, card), "Puedes elegir un 1st de tu mano para el Debut seleccionado");
            if (first is null || state.IsOver || !back.Contains(debut) || !CanBloom(debut, first) || !hand.Remove(first)) return;
            Effects.BloomAndTrigger(state, Controller, debut, first);
        }

        // The usual rules let nobody bloom in the turn in which she was placed.
        static bool CanBloom(VeskamemStack member, CardInstance card) =>
            member is { PlacedOnStageThisTurn: true, BloomedThisTurn: false, TopDefinition.BloomLevel: BloomLevel.Debut }
            && Effects.IsFirst(card)
            && CardNames.ShareName(member.TopDefinition, card.Definition)
            && member.DamageTaken < (card.Definition.Hp ?? 0);
    }

    sealed class Rewind(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var opponent = state.Opponent(Controller);
            if (VeskamemChoice.PickOne(opponent.Stage.Back, null, Prompts.OpposingMember) is not { } member) return;
            var debut = member.Cards.Find(Effects.IsDebut) ?? member.Cards[0];
            var returned = member.Cards.Where(card => card != debut).ToList();
            member.Cards.RemoveAll(returned.Contains);
            Effects.Heal(state, Controller, member, member.DamageTaken);
            foreach (var card in returned) opponent.Hand.PlaceOnTop(card);
        }
    }
}
