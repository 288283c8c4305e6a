using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD03;

/// <summary>Archives two blue cheers for special damage to center and back.</summary>
public sealed class qSD03_009 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new TaldomirArts(card, host)];

    sealed class TaldomirArts(CardInstance card, VeskamemStack host) : ArtsEffect(card, "Taldomir~")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var blue = host.Attached.Where(Effects.IsBlueCheer).ToList();
            var paid = CardChoice.PickMany(blue, 2, 2, null, "Archiva 2 Cheer azules para hacer daño especial");
            if (paid.Count != 2) return;
            foreach (var cheer in paid)
            {
                cheer.FaceUp = true;
                Quiet.Archive(cheer, host);
            }
            var opponent = state.Opponent(Controller).Stage;
            SpecialDamage.Deal(state, opponent.Center, 30, Source);
            SpecialDamage.Deal(state, VeskamemChoice.PickFor(Controller, opponent.Back, null, "Elige un miembro del Back rival"), 30, Source);
        }
    }
}
