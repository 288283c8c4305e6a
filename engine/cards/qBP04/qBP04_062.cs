using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Strengthens a center with Myth by her scythe, and sorts the top of the deck.</summary>
public sealed class qBP04_062 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new EternalRest(card, host), new OneFinalDrink(card, host)];

    sealed class EternalRest(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 30;
        protected override bool Applies(GameState state) => Controller.Stage.Front().Contains(Host) && Host.Attached.Exists(IsScythe);
        protected override bool Reaches(VeskamemStack member) => member == Controller.Stage.Center && Quiet.HasTag(member, "Myth");

        static bool IsScythe(CardInstance card) => card.Definition.Name is "Arkenvo Poscavel's Scythe" or "Grom-vessa";
    }

    sealed class OneFinalDrink(CardInstance card, VeskamemStack host) : ArtsEffect(card, "One Final Drink")
    {
        public override int KnownBonus(GameState state, VeskamemStack? target) => new EternalRest(Source, host).DamageOfHost(state);

        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var looked = EffectOperations.LookTop(Controller.Deck, 2);
            var emptied = CardChoice.PickLooked(looked, null, "Elige la carta que archivas", optional: false);
            foreach (var card in looked) EffectOperations.Place(card, Controller.Deck, card == emptied ? Controller.Archive : Controller.Deck);
        }
    }
}
