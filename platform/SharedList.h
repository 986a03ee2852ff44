#pragma once
#include <QString>

#include <algorithm>
#include <memory>
#include <vector>

// Lists of players, clubs and the like. An object is in a list when an equal one is: a copy of a player is that player.

template <class T> bool Contains(const std::vector<std::shared_ptr<T>>& list, const std::type_identity_t<T>& object) {
    return std::ranges::any_of(list, [&](const auto& item) { return *item == object; });
}

template <class T> void Remove(std::vector<std::shared_ptr<T>>& list, const std::type_identity_t<T>& object) {
    const auto kept = list;  // The object itself may live in the list alone.
    std::erase_if(list, [&](const auto& item) { return *item == object; });
}

template <class T> std::shared_ptr<T> FindById(const std::vector<std::shared_ptr<T>>& list, const QString& id) {
    const auto found = std::ranges::find_if(list, [&](const auto& item) { return item->Id == id; });
    return found == list.end() ? nullptr : *found;
}

// The same objects seen as another class; those that aren't of it are left out.
template <class To, class From> std::vector<std::shared_ptr<To>> CastList(const std::vector<std::shared_ptr<From>>& list) {
    if constexpr (std::is_convertible_v<From*, To*>) return {list.begin(), list.end()};
    std::vector<std::shared_ptr<To>> cast;
    for (auto& item : list)
        if (auto object = std::dynamic_pointer_cast<To>(item)) cast.push_back(std::move(object));
    return cast;
}
