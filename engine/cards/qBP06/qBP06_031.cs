using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Turns Pel-varns into cheers, and hits harder with two of them.</summary>
public sealed class qBP06_031 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new NnaHup(card), new AlwaysTogetherBonus(card, host)];

    sealed class NnaHup(CardInstance card) : BloomEffect(card)
    {
        protected override bool Applies(GameState state) => CardNames.Is(Controller.Oshi, "Turdessa Tulvanta");

        public override void Resolve(GameState state)
        {
            var recipients = Controller.Stage.All().Where(member => CardNames.Is(member, "Turdessa Tulvanta")).ToList();
            if (recipients.Count == 0) return;
            var count = CardChoice.PickCount(Source, 0, Math.Min(2, Count.Attached(Controller, IsPelVarns)), "¿Cuantos Pel-varns archivas?");
            if (count == 0 || !CardChoice.PaysAnyway(Source, helps: Controller.CheerDeck.Count > 0)) return;
            var archived = 0;
            while (archived < count && ArchivesFan()) archived++;
            for (var i = 0; i < archived; i++) Quiet.SendTopCheer(Controller, recipients[i % recipients.Count]);
        }

        bool ArchivesFan() =>
            VeskamemChoice.PickOne(Controller.Stage.All(), member => member.Attached.Exists(IsPelVarns), Prompts.OwnMember) is { } member
            && Quiet.Archive(member.Attached.Find(IsPelVarns), member);
    }

    sealed class AlwaysTogetherBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Always Together")
    {
        protected override int Amount => 50;

        protected override bool Applies(GameState state) => Host.Attached.Count(IsPelVarns) >= 2;
    }

    static bool IsPelVarns(CardInstance card) => CardNames.Is(card, "Pel-varns");
}
