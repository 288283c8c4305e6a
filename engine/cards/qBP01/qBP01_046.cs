using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP01;

/// <summary>Moves cheers between members.</summary>
public sealed class qBP01_046 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new BecauseAllThePioneersWereThere(card)];

    sealed class BecauseAllThePioneersWereThere(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var stage = Controller.Stage;
            var cheers = stage.All().SelectMany(member => member.Attached).Where(Effects.IsCheer).ToList();
            foreach (var cheer in CardChoice.PickMany(cheers, 0, 3, null, "Elige de 1 a 3 cheers para recolocar"))
            {
                if (stage.HolderOf(cheer) is not { } donor) continue;
                Quiet.Reattach(cheer, donor, VeskamemChoice.PickOne(stage.All(), member => member != donor, "Elige a que veskamem va este cheer"));
            }
        }
    }
}
