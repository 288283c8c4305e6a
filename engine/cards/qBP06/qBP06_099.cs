using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Arts+10; for Melvarka Welquara it brings a card of hers back.</summary>
public sealed class qBP06_099 : AttachedCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new FingersBonus(card, host), new FingersDrawOnAttach(card, host)];

    sealed class FingersBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => 10;
    }

    sealed class FingersDrawOnAttach(CardInstance card, VeskamemStack host) : OnAttached(card, host)
    {
        protected override bool Applies(GameState state) => IsWelquara(Host.TopCard);

        public override void Resolve(GameState state) =>
            Quiet.Move(CardChoice.PickOptional(Controller.Archive.Cards, IsWelquara, Prompts.ArchiveCard), Controller.Archive, Controller.Hand);

        static bool IsWelquara(CardInstance card) => CardNames.Is(card, "Melvarka Welquara");
    }
}
