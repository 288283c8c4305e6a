using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Hits harder with 4 cheers, and doubles the damage that her art's target bears.</summary>
public sealed class qBP06_052 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new WaningMoonBonus(card, host), new NewMoon(card, host)];

    sealed class WaningMoonBonus(CardInstance card, VeskamemStack host) : ArtBonus(card, host, "Waning Moon")
    {
        protected override int Amount => 60;

        protected override bool Applies(GameState state) =>
            CardNames.Is(Controller.Oshi, "Rulquinel Fiskaren") && Host.Attached.Count(Effects.IsCheer) >= 4;
    }

    sealed class NewMoon(CardInstance card, VeskamemStack host) : CardAbility(card, host), IAutomaticAbility
    {
        VeskamemStack? hit;

        public bool IsTriggeredBy(GameEvent evt, GameState state)
        {
            var byHerArt = evt is { Type: GameEventType.DamageDealt, IsSpecialDamage: false, SkillOrArtName: not null, Amount: > 0 } && evt.Source == Host;
            if (!byHerArt || !IsOpposing(evt.Veskamem, state)) return false;
            hit = evt.Veskamem;
            return true;
        }

        public void Resolve(GameState state)
        {
            if (hit is { DamageTaken: > 0 } && IsOpposing(hit, state) && CardChoice.Confirm(Source, "New Moon: ¿pegar tanto dano especial como el que lleva?"))
                SpecialDamage.Deal(state, hit, hit.DamageTaken, Source);
        }

        bool IsOpposing(VeskamemStack? member, GameState state) => member is not null && state.Opponent(Controller).Stage.All().Contains(member);
    }
}
