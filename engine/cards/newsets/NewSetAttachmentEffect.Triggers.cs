using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public abstract partial class NewSetAttachmentEffect
{
    sealed partial class AttachedEffect : IAutomaticAbility
    {
        GameEvent? trigger;

        public bool IsTriggeredBy(GameEvent evt, GameState state)
        {
            if (!Triggers(evt, state)) return false;
            trigger = evt;
            return true;
        }

        public void Resolve(GameState state)
        {
            switch (Number)
            {
                case "qBP07-102":
                    if (Quiet.Die(state) is 3 or 5) SpecialDamage.Deal(state, ChooseOther("Elige otro miembro para el daño especial"), 50, Source);
                    break;
                case "qBP07-105":
                    Quiet.Move(CardChoice.PickOne(Controller.Archive.Cards, Effects.IsFan, "Recupera un Fan"), Controller.Archive, Controller.Hand);
                    break;
                case "qBP07-106":
                    ReturnForMember();
                    break;
                case "qBP07-108":
                    ArchiveSelf();
                    break;
                case "qBP07-110":
                    DrawOncePerTurn(state, 1);
                    break;
                case "qBP08-102":
                    DrawOncePerTurn(state, 2);
                    break;
                case "qBP08-104":
                    Effects.Draw(Controller, 1);
                    break;
                case "qBP08-107":
                    Host.Resting = false;
                    break;
                case "qBP08-108":
                    if (CheersOfTheDowned().Exists(cheer => cheer.Definition.Color == CardColor.Red)) Effects.Draw(Controller, 1);
                    break;
                case "qBP08-109":
                    PassOnCheer(state, cheer => cheer.Definition.Color is CardColor.Red or CardColor.Purple);
                    break;
                case "qBP08-106" or "qBP09-111":
                    PassOnCheer(state, _ => true);
                    break;
                case "qBP09-110":
                    if (ArchiveSelf()) Effects.Draw(Controller, 1);
                    break;
            }
        }

        bool Triggers(GameEvent evt, GameState state) => Number switch
        {
            "qBP07-102" => HostDoes(GameEventType.ArtsPerformed, evt) && HostIsCenter && HostIsSecond && HostIs("Ulvarin Kelquara"),
            "qBP07-105" => HostDoes(GameEventType.ArtsPerformed, evt) && HostIs("Poldani Linthorva"),
            "qBP07-106" => HostDoes(GameEventType.VeskamemCollabed, evt) && HostIs("Wistrova Sinthorva"),
            "qBP07-108" => HostDoes(GameEventType.DamageDealt, evt) && state.TurnPlayer != Controller,
            "qBP07-110" => HostDoes(GameEventType.VeskamemBloomed, evt) && !IsUsed(state),
            "qBP08-102" => HostDowned(evt) && Host.TopDefinition.IsBuzz && !IsUsed(state),
            "qBP08-104" => HostDoes(GameEventType.VeskamemBloomed, evt) && HostIs("Tarnovel Fiorvane"),
            "qBP08-107" => evt.Type == GameEventType.CardPlayed && evt.Card == Source && Host.Resting,
            "qBP08-106" or "qBP08-108" or "qBP08-109" or "qBP09-111" => HostDoes(GameEventType.VeskamemDowned, evt) && state.TurnPlayer != Controller,
            "qBP09-110" => evt is { Type: GameEventType.PhaseStarted, Phase: Phase.End } && evt.ActingPlayer == Controller && Host.PerformedArtsThisTurn,
            _ => false,
        };

        bool HostDoes(GameEventType type, GameEvent evt) => evt.Type == type && evt.Veskamem == Host;

        bool HostDowned(GameEvent evt) =>
            evt is { Type: GameEventType.VeskamemDowned, Veskamem: { } downed } && evt.Source == Host && downed.TopCard.Owner != Controller;

        bool IsUsed(GameState state) => UsedThisTurn(state, Number!);

        void DrawOncePerTurn(GameState state, int count)
        {
            if (UseOnceThisTurn(state, Number!)) Effects.Draw(Controller, count);
        }

        VeskamemStack? ChooseOther(string prompt) => Effects.ChooseOwn(Controller, member => member != Host, prompt);

        /// <summary>A card that went to the archive with its member stays there.</summary>
        bool Leaves(Zone<CardInstance> to, bool faceUp)
        {
            if (!HostIsOnStage || !Host.Attached.Remove(Source)) return false;
            Source.FaceUp = faceUp;
            to.PlaceOnTop(Source);
            return true;
        }

        bool ArchiveSelf() => Leaves(Controller.Archive, faceUp: true);

        void ReturnForMember()
        {
            if (!HostIsOnStage || !IsAttached || !May("place this mascot on top of your deck and return 1 Member from your Archive to your hand")) return;
            Leaves(Controller.Deck, faceUp: false);
            Quiet.Move(CardChoice.PickOne(Controller.Archive.Cards, Effects.IsMember, "Elige miembro del Archive"), Controller.Archive, Controller.Hand);
        }

        List<CardInstance> CheersOfTheDowned() => [.. (trigger?.ArchivedCheers ?? Host.Attached).Where(Effects.IsCheer)];

        void PassOnCheer(GameState state, Func<CardInstance, bool> fits)
        {
            var cheers = CheersOfTheDowned().FindAll(cheer => fits(cheer) && Controller.Archive.Cards.Contains(cheer));
            if (cheers.Count == 0 || ChooseOther("Elige otro miembro para el Cheer") is not { } heir) return;
            if (CardChoice.PickOne(cheers, null, "Traslada un Cheer del miembro derrotado") is { } cheer && Controller.Archive.Remove(cheer))
                Effects.AttachCheer(state, Controller, cheer, heir);
        }
    }
}
