#pragma once
#include "RandomExtension.h"

#include <algorithm>
#include <utility>

namespace ListExtensions {

// A random element; an empty value of its type when there is none.
template <class List> auto Sample(const List& list) -> typename List::value_type {
    if (list.empty()) return {};
    return list[RandomExtension::NextInt(int(list.size()) - 1)];
}

template <class List> void Shuffle(List& list) {
    for (int i = int(list.size()) - 1; i > 0; --i) std::swap(list[i], list[RandomExtension::NextInt(i)]);
}

// The first element with the highest value, if it is above 0; else an empty value.
template <class List, class Selector> auto MaxByOrDefault(const List& list, const Selector& selector) -> typename List::value_type {
    const typename List::value_type* best = nullptr;
    double highest = 0;
    for (auto& item : list)
        if (const double value = selector(item); value > highest) {         // never of what is no number
            highest = value;
            best = &item;
        }
    return best ? *best : typename List::value_type{};
}

template <class List> bool ContainsAll(const List& source, const List& values) {
    return std::ranges::all_of(values, [&](const auto& value) { return std::ranges::find(source, value) != source.end(); });
}

}
