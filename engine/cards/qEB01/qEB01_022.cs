using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qEB01;

/// <summary>Calls assistants back from the archive, and hits harder beside a 2nd member.</summary>
public sealed class qEB01_022 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new YedrimarIsHereToClean(card), new AssistantWhatsThis(card)];

    sealed class YedrimarIsHereToClean(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            foreach (var assistants in CardChoice.PickMany(Controller.Archive.Cards, 0, 2, YedrimarLabo.AreAssistants, "Puedes devolver hasta 2 a la mano"))
                Quiet.Move(assistants, Controller.Archive, Controller.Hand);
        }
    }

    sealed class AssistantWhatsThis(CardInstance card) : ArtsBonusIf(card, "Assistant, What's This?", 20)
    {
        protected override bool Applies(GameState state, VeskamemStack? target) =>
            Controller.Stage.All().Any(member => member.TopDefinition.BloomLevel == BloomLevel.Second);
    }
}
