using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>One of her cards returns when she is downed.</summary>
public sealed class qBP04_077 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new GardenBeyondTheGlass(card, host)];

    sealed class GardenBeyondTheGlass(CardInstance card, VeskamemStack host) : OnDownedInOpponentTurn(card, host)
    {
        public override void Resolve(GameState state)
        {
            var archive = Controller.Archive;
            Quiet.Move(CardChoice.PickFrom(Host.Cards.Where(archive.Cards.Contains).ToList(), "Elige la carta que vuelve a la mano"), archive, Controller.Hand);
        }
    }
}
