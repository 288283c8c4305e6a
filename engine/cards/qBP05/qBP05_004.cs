using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP05;

/// <summary>Nibbles at the opposing center, and pulls a wounded member to the front.</summary>
public sealed class qBP05_004 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new HereWeGo(card), new YumYum(card)];

    sealed class HereWeGo(CardInstance card) : OshiSkillEffect(card, "Here We Go", perGame: false)
    {
        public override string Condition => "your center veskamem is Elmiren Taldomir";

        public override bool CanPay(GameState state) => base.CanPay(state) && CardNames.Is(Controller.Stage.Center, "Elmiren Taldomir");

        protected override void Apply(GameState state) => SpecialDamage.Deal(state, state.Opponent(Controller).Stage.Center, 10, Source);
    }

    sealed class YumYum(CardInstance card) : OshiSkillEffect(card, "Yum, Yum!", perGame: true)
    {
        protected override bool CanHelp(GameState state) =>
            state.Opponent(Controller).Stage.Back.Exists(IsWounded) || CardNames.Is(Controller.Stage.Center, "Elmiren Taldomir");

        protected override void Apply(GameState state)
        {
            var opposing = state.Opponent(Controller).Stage;
            if (opposing.Back.Exists(IsWounded) && May("swap your opponent's center veskamem with 1 back veskamem whose HP is reduced"))
            {
                var wounded = VeskamemChoice.PickOne(opposing.Back, IsWounded, Prompts.OpposingMember);
                if (opposing.Center is not null) Quiet.ToCenter(wounded, opposing);
            }
            if (CardNames.Is(Controller.Stage.Center, "Elmiren Taldomir")) Effects.Draw(Controller, 3);
        }

        static bool IsWounded(VeskamemStack member) => member.DamageTaken > 0;
    }
}
