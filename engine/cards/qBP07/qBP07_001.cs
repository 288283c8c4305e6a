using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP07;

/// <summary>Gathers power with every art, and strikes with all of it.</summary>
public sealed class qBP07_001 : OshiCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card) => [new DoDoDrive(card), new WantATasteOfMyHorns(card)];

    sealed class DoDoDrive(CardInstance card) : CardAbility(card), IAutomaticAbility
    {
        public bool IsTriggeredBy(GameEvent evt, GameState state) =>
            evt.Type == GameEventType.ArtsPerformed && evt.ActingPlayer == Controller && CardNames.ShareName(evt.Veskamem?.TopDefinition, Source.Definition);

        public void Resolve(GameState state) => Quiet.Charge(Controller);
    }

    sealed class WantATasteOfMyHorns(CardInstance card) : OshiSkillEffect(card, "Want a Taste of My Horns?", perGame: false)
    {
        protected override bool CanHelp(GameState state) => Controller.Stage.All().Any(HasHorns);

        protected override void Apply(GameState state) => Effects.Strengthen(state, Controller.Stage.All().Where(HasHorns), 100);

        bool HasHorns(VeskamemStack member) => CardNames.ShareName(member.TopDefinition, Source.Definition);
    }
}
