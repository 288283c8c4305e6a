using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Brings a tool back.</summary>
public sealed class qBP04_041 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new JdonMySoul(card)];

    sealed class JdonMySoul(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state) =>
            Quiet.Move(CardChoice.PickOptional(Controller.Archive.Cards, Effects.IsTool, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);
    }
}
