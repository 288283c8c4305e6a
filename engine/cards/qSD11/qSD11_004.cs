using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD11;

/// <summary>Gives two cheers for a friend, and sends her own sister one.</summary>
public sealed class qSD11_004 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WillingToGiveHerLife(card, host), new ToSeePeopleSmile(card)];

    sealed class WillingToGiveHerLife(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            var cheers = Controller.Stage.All().SelectMany(member => member.Attached).Where(Effects.IsCheer).ToList();
            var paid = CardChoice.PickMany(cheers, 0, 2, null, "Puedes archivar 2 cheers de tu stage", chosen => chosen.Count == 2);
            if (paid.Count < 2 || !CardChoice.PaysAnyway(Source, helps: Controller.Archive.Cards.Exists(IsRosmerin))) return;
            foreach (var cheer in paid) Quiet.Archive(cheer, Controller.Stage.HolderOf(cheer)!);
            Quiet.Move(CardChoice.PickOne(Controller.Archive.Cards, IsRosmerin, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);
        }

        static bool IsRosmerin(CardInstance card) => Effects.IsMember(card) && CardNames.Is(card, "Rosmerin Gorsevin");
    }

    sealed class ToSeePeopleSmile(CardInstance card) : ArtsEffect(card, "To See People Smile")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Controller.CheerDeck.Count > 0 && May("send the top card of your cheer deck to your 〈Rosmerin Gorsevin〉"))
                Quiet.SendTopCheer(Controller, () => Effects.ChooseOwnNamed(Controller, "Rosmerin Gorsevin") ?? self);
        }
    }
}
