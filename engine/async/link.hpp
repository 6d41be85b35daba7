#pragma once

namespace engine {

/// A node, or the head, of a circular list. It leaves its list when it dies.
class Link {
 public:
  constexpr Link() = default;
  Link(const Link&) = delete;
  Link& operator=(const Link&) = delete;
  constexpr ~Link() { Unlink(); }

  Link* Next() const { return _next; }
  Link* Previous() const { return _previous; }
  /// For a head: the list is empty. For a node: it is in no list.
  bool IsAlone() const { return _next == this; }

  constexpr void Unlink() {
    _previous->_next = _next;
    _next->_previous = _previous;
    _previous = _next = this;
  }
  void InsertBefore(Link& other) {
    Unlink();
    _previous = other._previous;
    _next = &other;
    _previous->_next = other._previous = this;
  }
  void PushBack(Link& node) { node.InsertBefore(*this); }
  /// Moves all nodes of `other` to the end of this list.
  void Append(Link& other) {
    if (other.IsAlone()) return;
    _previous->_next = other._next;
    other._next->_previous = _previous;
    other._previous->_next = this;
    _previous = other._previous;
    other._previous = other._next = &other;
  }

 private:
  Link* _previous = this;
  Link* _next = this;
};

}  // namespace engine
