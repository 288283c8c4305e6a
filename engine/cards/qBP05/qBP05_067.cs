using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Hands two cheers on to call a namesake back, and rolls against her lives.</summary>
public sealed class qBP05_067 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new ColorfulStream(card, host), new PuttingSmilesOnEveryFace(card)];

    sealed class ColorfulStream(CardInstance card, VeskamemStack host) : HostTrigger(card, host, GameEventType.ArtsPerformed)
    {
        public override void Resolve(GameState state)
        {
            var back = Controller.Stage.Back;
            if (back.Count == 0 || !HostIsOnStage) return;
            var cheers = CardChoice.PickMany(
                Host.Attached, 0, 2, Effects.IsCheer, "Puedes transferir 2 Cheers de este veskamem", chosen => chosen.Count == 2);
            if (cheers.Count != 2) return;
            if (VeskamemChoice.PickFor(Controller, back, null, Prompts.OwnBackMember, VeskamemChoice.IsInteractive) is not { } heir) return;
            foreach (var cheer in cheers) Quiet.Reattach(cheer, Host, heir);
            var namesake = CardChoice.PickOne(
                Controller.Archive.Cards,
                card => Effects.IsFirst(card) && CardNames.ShareName(card.Definition, heir.TopDefinition),
                Prompts.ArchiveCard);
            Quiet.Move(namesake, Controller.Archive, Controller.Hand);
        }
    }

    sealed class PuttingSmilesOnEveryFace(CardInstance card) : ArtsEffect(card, "Putting Smiles on Every Face　120+")
    {
        int? die;

        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
        {
            die = Quiet.OfferDie(state, Source);
            return die >= Controller.Life.Count ? damageSoFar + 60 : damageSoFar;
        }

        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (die <= Controller.Life.Count) Effects.Draw(Controller, 1);
        }
    }
}
