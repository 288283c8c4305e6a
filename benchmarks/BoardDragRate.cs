namespace VeskaTcg.Bench;

/// <summary>The same while a card is dragged over the board.</summary>
[Figure("board.fps.drag", "fps")]
sealed class BoardDragRate() : BoardRate(dragging: true);
