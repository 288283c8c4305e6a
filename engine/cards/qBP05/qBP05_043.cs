using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Spends a blue cheer to hit the opposing center and a back member.</summary>
public sealed class qBP05_043 : MemberCard
{
    // That she draws all arts to herself beside a center with GAMERS is a rule of the arts themselves.
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new CantWeKeepPlaying(card)];

    sealed class CantWeKeepPlaying(CardInstance card) : ArtsEffect(card, "Can't We Keep Playing?")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (Effects.PayBlueCheerOrVelBiro(Controller, self, Source, "Puedes: archive 1 blue cheer from this veskamem. ¿Usarlo?"))
                CenterAndBack.Hit(state, Source);
        }
    }
}
