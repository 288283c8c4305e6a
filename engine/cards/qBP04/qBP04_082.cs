using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Rolls for cheers with all of Gen 1, and hits harder for every cheer.</summary>
public sealed class qBP04_082 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new LetsGoShopping(card, host), new FoundAFavoriteBonus(card, host)];

    sealed class LetsGoShopping(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        public override void Resolve(GameState state)
        {
            var names = Count.Names(Controller, "Gen 1");
            if (names == 0 || !CardChoice.Confirm(Source, Prompts.RollDie)) return;
            var finds = Enumerable.Range(0, names).Count(_ => Quiet.Die(state) >= 4);
            for (var i = 0; i < finds && HostIsOnStage; i++) Quiet.SendTopCheer(Controller, Host);
        }
    }

    sealed class FoundAFavoriteBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Found a Favorite")
    {
        protected override int Amount => 20 * Host.Attached.Count(Effects.IsCheer);
    }
}
