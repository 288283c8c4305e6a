using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>Hits harder with a member in the archive.</summary>
public sealed class qBP02_054 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new FirstDiscipleBonus(card, host)];

    sealed class FirstDiscipleBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "First Disciple of the Grim Reaper")
    {
        protected override int Amount => 10;

        protected override bool Applies(GameState state) => Controller.Archive.Cards.Exists(Effects.IsMember);
    }
}
