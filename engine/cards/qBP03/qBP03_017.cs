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
            if (!Controller.Stage.All().Any(IsHurt) || !May("archive the top card of your cheer deck")) return;
            if (VeskamemChoice.PickOne(Controller.Stage.All(), IsHurt, Prompts.OwnMember) is not { } member) return;
            if (Controller.CheerDeck.TakeFromTop() is { } cheer) Controller.Archive.PlaceOnTop(cheer);
            Effects.Heal(state, Controller, member, 10);
        }

        static bool IsHurt(VeskamemStack member) => member.DamageTaken > 0;
    }
}
