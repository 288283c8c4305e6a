using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP02;

/// <summary>As the collab she hits harder for every other member with Gen 3.</summary>
public sealed class qBP02_017 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new Gen3PowerBonus(card, host)];

    sealed class Gen3PowerBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Gen 3 Power")
    {
        protected override int Amount => 20 * Math.Min(4, Count.Members(Controller, member => member != Host && Quiet.HasTag(member, "Gen 3")));

        protected override bool Applies(GameState state) => Controller.Stage.Collab == Host;
    }
}
