using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Burns a cheer to hit the whole opposing back.</summary>
public sealed class qBP01_086 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new VirtualMarketing(card)];

    sealed class VirtualMarketing(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var (opposing, members) = (state.Opponent(Controller).Stage.Back, Controller.Stage.All().Where(member => Quiet.HasTag(member, "ID")));
            if (!PaysCheer(members, "archive 1 cheer from your veskamem with #ID", Prompts.OwnMember, helps: opposing.Count > 0)) return;
            foreach (var member in opposing.ToList()) SpecialDamage.Deal(state, member, 10, Source);
        }
    }
}
