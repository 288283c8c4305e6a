using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>As the collab, strengthens a Turdessa Tulvanta who has a fan; brings Pel-varns back.</summary>
public sealed class qBP03_013 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        if (card.Owner.Stage.Collab == host) yield return new SpaceAdventuweBonus(card, host);
        yield return new MoonGalaxy(card);
    }

    sealed class SpaceAdventuweBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 20;

        protected override bool Applies(GameState state) =>
            Controller.Stage.Center is { } center && CardNames.Is(center, "Turdessa Tulvanta") && center.Attached.Exists(Effects.IsFan);

        protected override bool Reaches(VeskamemStack member) => member == Controller.Stage.Center;
    }

    sealed class MoonGalaxy(CardInstance card) : ArtsAttachFromArchive(card, "Moon Galaxy", "Pel-varns", "Turdessa Tulvanta");
}
