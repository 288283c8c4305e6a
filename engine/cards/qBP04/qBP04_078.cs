using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Actions;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Saves an armed Frosivel Zantovel in the center a yellow cheer.</summary>
public sealed class qBP04_078 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new IFoundATreasure(card, host)];

    sealed class IFoundATreasure(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override bool Applies(GameState state) => Controller.Stage.Front().Contains(Host);

        protected override bool Reaches(VeskamemStack member) =>
            member == Controller.Stage.Center && CardNames.Is(member, "Frosivel Zantovel")
            && member.Attached.Exists(card => CardNames.Is(card, "Ancient Weapon"));

        protected override void Add(ContinuousEffectContext context) => context.AddNumeric(ArtsCost.ColorReductionKey(CardColor.Yellow), 1);
    }
}
