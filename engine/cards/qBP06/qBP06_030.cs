using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Calls Pel-varns back from the archive.</summary>
public sealed class qBP06_030 : ArtsOnlyCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new ToAllOfYou(card)];

    sealed class ToAllOfYou(CardInstance card) : ArtsAttachFromArchive(card, "To All of You!", "Pel-varns", "Turdessa Tulvanta");
}
