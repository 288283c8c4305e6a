using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Turns a cheer of the cheer deck into a bandage.</summary>
public sealed class qBP03_017 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Prepare(card)];

    sealed class Prepare(CardInstance card) : CollabEffect(card)
    {
        protected override bool Applies(GameState state) => CardNames.Is(Controller.Oshi, "Nabrunek Yobrevan");

        public override void Resolve(GameState state)
        {
            // With an empty cheer deck she heals for nothing.
            var helps = Controller.Stage.All().Any(IsHurt);
            if (Controller.CheerDeck.Count == 0 && !helps) return;
            if (!MayPay("archive the top card of your cheer deck", helps)) return;
            var member = VeskamemChoice.PickOne(Controller.Stage.All(), IsHurt, Prompts.OwnMember);
            if (Controller.CheerDeck.TakeFromTop() is { } cheer) Controller.Archive.PlaceOnTop(cheer);
            Effects.Heal(state, Controller, member, 10);
        }

        static bool IsHurt(VeskamemStack member) => member.DamageTaken > 0;
    }
}
