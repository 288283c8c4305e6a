using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Arts+10; a bloomed Lobrevan Brenquila spends cheers to wake members with tarviK.</summary>
public sealed class qBP04_097 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host)
    {
        yield return new GreenTestTubeBonus(card, host);
        if (CardNames.Is(host, "Lobrevan Brenquila") && host.TopDefinition.BloomLevel != BloomLevel.Debut) yield return new SetTarviKActive(card, host);
    }

    sealed class GreenTestTubeBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class SetTarviKActive(CardInstance card, VeskamemStack host) : ActivatedAbility(card, host)
    {
        public override string Condition => "during your main phase";

        public override bool CanPay(GameState state) =>
            state.CurrentPhase == Phase.Main && state.TurnPlayer == Controller
            && Host.Attached.Exists(Effects.IsCheer) && Controller.Stage.All().Any(RestsInTarviK);

        public override void PayCost(GameState state) => Quiet.Archive(CardChoice.PickOne(Host.Attached, Effects.IsCheer, Prompts.CheerOfMember), Host);

        public override void Resolve(GameState state)
        {
            if (VeskamemChoice.PickOne(Controller.Stage.All(), RestsInTarviK, Prompts.OwnMember) is { } member) member.Resting = false;
        }

        static bool RestsInTarviK(VeskamemStack member) => member.Resting && Quiet.HasTag(member, "tarviK");
    }
}
