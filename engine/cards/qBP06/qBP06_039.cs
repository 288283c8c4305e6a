using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Burns up to 3 cheers for damage, and shields everybody while only she has a collab.</summary>
public sealed class qBP06_039 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new DormathaDanceOborozuki(card), new DidntHearAThing(card, host)];

    sealed class DormathaDanceOborozuki(CardInstance card) : ArtsEffect(card, "Dormatha Dance -Oborozuki-　80+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar)
        {
            if (!CardNames.Is(Controller.Oshi, "Dormatha Labrunek")) return damageSoFar;
            var count = CardChoice.PickCount(
                Source, 0, Math.Min(3, Controller.CheerDeck.Count), "Dormatha Dance: ¿cuantos cheers de arriba archivas? +40 por cada uno");
            return damageSoFar + 40 * Quiet.ArchiveTopCheers(Controller, count);
        }
    }

    sealed class DidntHearAThing(CardInstance card, VeskamemStack host) : HostDamage(card, host)
    {
        protected override int Reduction => Everything;

        protected override bool Protects(VeskamemStack member) => Controller.Stage.Center == Host && Controller.Stage.All().Contains(member);

        protected override bool Applies(GameEvent evt, GameState state)
        {
            var opponent = state.Opponent(Controller);
            return !evt.IsSpecialDamage && evt.ActingPlayer == opponent && Controller.Stage.Collab is not null && opponent.Stage.Collab is null;
        }
    }
}
