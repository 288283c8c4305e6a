using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>As the collab she pays less for every Pel-varns of the center, and calls one back.</summary>
public sealed class qBP05_017 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new NomNom(card, host), new RetroRomanticism(card)];

    sealed class NomNom(CardInstance card, VeskamemStack host) : CardAbility(card, host), IArtsRule
    {
        public string ArtName => "Nom-Nom";

        public IReadOnlyList<CardColor> ModifyCost(IReadOnlyList<CardColor> cost, GameState state, VeskamemStack attacker) =>
            Host == Controller.Stage.Collab && Controller.Stage.Center is { } center
                ? ArtsCost.Without(cost, CardColor.Colorless, center.Attached.Count(card => CardNames.Is(card, "Pel-varns")))
                : cost;
    }

    sealed class RetroRomanticism(CardInstance card) : ArtsAttachFromArchive(card, "Retro Romanticism", "Pel-varns");
}
