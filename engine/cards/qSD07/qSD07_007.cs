using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD07;

/// <summary>Takes the place of a tired collab.</summary>
public sealed class qSD07_007 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new IveGrownOnceAgain(card, host)];

    sealed class IveGrownOnceAgain(CardInstance card, VeskamemStack host) : BloomEffect(card, host)
    {
        protected override bool Applies(GameState state) => Controller.Stage.Back.Contains(Host) && Controller.Stage.Collab?.RemainingHp <= 70;

        public override void Resolve(GameState state)
        {
            var stage = Controller.Stage;
            if (stage.Collab is not { } tired || !stage.Back.Contains(Host)) return;
            if (!May("swap your collab veskamem with 70 or less HP with this veskamem")) return;
            stage.Back.Remove(Host);
            stage.Collab = Host;
            stage.Back.Add(tired);
        }
    }
}
