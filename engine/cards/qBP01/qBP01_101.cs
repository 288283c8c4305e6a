using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Calls an item back.</summary>
public sealed class qBP01_101 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ClueFound(card)];

    sealed class ClueFound(CardInstance card) : CollabEffect(card)
    {
        public override void Resolve(GameState state) =>
            Quiet.Move(CardChoice.PickOptional(Controller.Archive.Cards, IsItem, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);

        static bool IsItem(CardInstance card) => card.Definition.SupportSubtype == SupportSubtype.Item;
    }
}
