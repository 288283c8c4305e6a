using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP06;

/// <summary>Trades a cheer for one of her cards, and multiplies her cheers when life runs short.</summary>
public sealed class qBP06_081 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new GuiltyOrInnocent(card), new MobilizeCarnolthPolice(card)];

    sealed class GuiltyOrInnocent(CardInstance card) : ArtsEffect(card, "GUILTY or INNOCENT")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            var cheers = self.Attached.Count(Effects.IsCheer);
            if (Controller.Life.Count > 3 || cheers == 0 || Controller.CheerDeck.Count == 0) return;
            if (!CardChoice.Confirm(Source, $"Puedes mandar {cheers} cheers del mazo. ¿Usarlo?")) return;
            for (var i = 0; i < cheers; i++)
                Effects.SendTopCheerTo(state, Controller, () => VeskamemChoice.PickOne(Controller.Stage.All(), IsYellow, "Elige un veskamem amarillo"));
        }

        static bool IsYellow(VeskamemStack member) => member.TopDefinition.Color == CardColor.Yellow;
    }

    sealed class MobilizeCarnolthPolice(CardInstance card) : BloomEffect(card)
    {
        protected override bool Applies(GameState state) => IsVarvonel(Controller.Oshi);

        public override void Resolve(GameState state)
        {
            if (Effects.ArchiveCheerFromStage(Controller, optional: false) is not null) Quiet.SearchDeck(state, Controller, IsVarvonel, Prompts.DeckCard);
        }

        static bool IsVarvonel(CardInstance card) => CardNames.Is(card, "Carnolth Varvonel");
    }
}
