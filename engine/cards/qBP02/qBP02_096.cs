using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Arts+10; Kurdessa Fekkorin earns a cheer for every opposing member she downs.</summary>
public sealed class qBP02_096 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new RemtravoBonus(card, host), new RemtravoFekkorinCheerRecursion(card, host)];

    sealed class RemtravoBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class RemtravoFekkorinCheerRecursion(CardInstance card, VeskamemStack host) : OnDowningOpponent(card, host)
    {
        protected override bool Applies(GameEvent evt, GameState state) => CardNames.Is(Host, "Kurdessa Fekkorin");

        public override void Resolve(GameState state)
        {
            var friends = Controller.Stage.All().Where(member => Quiet.HasTag(member, "tarviK")).ToList();
            if (friends.Count > 0 && CardChoice.PickOptional(Controller.Archive.Cards, Effects.IsCheer, Prompts.ArchiveCard) is { } cheer)
                Quiet.Attach(cheer, Controller.Archive, VeskamemChoice.PickOne(friends, null, Prompts.OwnMember));
        }
    }
}
