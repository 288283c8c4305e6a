using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Finds a mushroom, and hits harder when she hands 2 cheers on.</summary>
public sealed class qBP04_025 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new TraditionAndRevolution(card), new LooksLikeTheNextActIsReady(card, host)];

    sealed class TraditionAndRevolution(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state) => Quiet.SearchDeck(
            state, Controller, card => Effects.IsSupport(card) && Quiet.HasTag(card, "Mushroom"), Prompts.DeckCard);
    }

    sealed class LooksLikeTheNextActIsReady(CardInstance card, VeskamemStack host) : ArtsEffect(card, "Looks Like the Next Act Is Ready　140+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) =>
            CardNames.Is(Controller.Oshi, "Ulbresca Odvarsa") && HandsTwoCheersOn(state) ? damageSoFar + 30 : damageSoFar;

        bool HandsTwoCheersOn(GameState state)
        {
            var back = Controller.Stage.Back;
            var held = host.Attached.Where(Effects.IsCheer).ToList();
            if (held.Count < 2 || back.Count < 2) return false;
            if (!May("reattach 2 cheers from this veskamem each to 2 of your back veskamem: this Arts gets +30")) return false;
            var cheers = CardChoice.PickMany(held, 2, 2, null, "Elige 2 Cheers para transferir");
            var recipients = new List<VeskamemStack>();
            while (recipients.Count < cheers.Count)
            {
                var next = VeskamemChoice.PickFor(
                    Controller, back, member => !recipients.Contains(member), Prompts.OwnBackMember, forceChoice: VeskamemChoice.IsInteractive);
                if (next is null) return false;
                recipients.Add(next);
            }
            // Between the questions the match may have ended and cards may have moved.
            if (cheers.Count != 2 || state.IsOver || !cheers.All(host.Attached.Contains) || !recipients.TrueForAll(back.Contains)) return false;
            foreach (var (cheer, recipient) in cheers.Zip(recipients)) Quiet.Reattach(cheer, host, recipient);
            return true;
        }
    }
}
