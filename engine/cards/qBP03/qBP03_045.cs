using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP03;

/// <summary>Burns a cheer of ID for damage in the back, and hits harder for everyone hurt there.</summary>
public sealed class qBP03_045 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) =>
        [new BlueRain(card), new FullOfEnergyBonus(card, host), new FullOfEnergyEffect(card)];

    static int PerHurtMember(Player opponent) => 10 * opponent.Stage.Back.Count(member => member.DamageTaken > 0);

    sealed class BlueRain(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var (opposing, members) = (state.Opponent(Controller).Stage.Back, Controller.Stage.All().Where(member => Quiet.HasTag(member, "ID")));
            if (PaysCheer(members, "archive 1 cheer from your veskamem with #ID", Prompts.OwnMember, helps: opposing.Count > 0))
                SpecialDamage.Deal(state, VeskamemChoice.PickOne(opposing, null, Prompts.OpposingMember), 30, Source);
        }
    }

    sealed class FullOfEnergyBonus(CardInstance card, VeskamemStack host) : HostBonus(card, host)
    {
        protected override int Damage => PerHurtMember(State.Opponent(Controller));
    }

    sealed class FullOfEnergyEffect(CardInstance card) : ArtsEffect(card, "Full of energy!　40+")
    {
        public override int KnownBonus(GameState state, VeskamemStack? target) => PerHurtMember(state.Opponent(Controller));
    }
}
