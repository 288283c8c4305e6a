using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD04;

/// <summary>Takes a Food event back to hit harder.</summary>
public sealed class qSD04_008 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BonAppetit(card)];

    sealed class BonAppetit(CardInstance card) : ArtsEffect(card, "Bon Appétit　60+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) =>
            Controller.Archive.Cards.Exists(Meal.Is) && May("return 1 event with #Food from your archive to hand")
            && Quiet.Move(CardChoice.PickOne(Controller.Archive.Cards, Meal.Is, Prompts.ArchiveCard), Controller.Archive, Controller.Hand)
                ? damageSoFar + 20
                : damageSoFar;
    }
}
