using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Has dice show a 5, and arts of tarviK cost nothing.</summary>
public sealed class qBP04_005 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new LeadersWork(card), new WeAreSecretSocietyTarviK(card)];

    sealed class LeadersWork(CardInstance card) : ActivatedAbility(card)
    {
        public override void Resolve(GameState state) => Controller.DieFacesAreFiveOnTurn = state.TurnNumber;
    }

    sealed class WeAreSecretSocietyTarviK(CardInstance card) : ActivatedAbility(card)
    {
        public override bool CanPay(GameState state) => Controller.Stage.All().Any(BelongsToTarviK);

        public override void Resolve(GameState state)
        {
            if (VeskamemChoice.PickOne(Controller.Stage.All(), BelongsToTarviK, "Elige un veskamem con #tarviK") is { } member)
                member.ArtsCostFreeOnTurn = state.TurnNumber;
        }

        static bool BelongsToTarviK(VeskamemStack member) => Quiet.HasTag(member, "tarviK");
    }
}
